namespace App.Traffic;

/// <summary>Around a corner with the wheels fully turned.</summary>
public sealed partial class GarbageTruckAI
{
    public void GoFrontLeft() => Drive(1, -1);

    public void GoFrontRight() => Drive(1, 1);

    public void GoBackLeft() => Drive(-1, -1);

    public void GoBackRight() => Drive(-1, 1);
}
