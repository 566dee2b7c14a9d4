namespace App.GUI.InputHandling;

/// <summary>Two named axes of the keyboard as a stick.</summary>
public sealed class KeyboardAxes2(string horizontalAxisName, string verticalAxisName) : IAxes2
{
    public Vector2 GetAxes() => new(Input.Axis(horizontalAxisName), Input.Axis(verticalAxisName));

    public bool Touched() => GetAxes() != Vector2.Zero;
}
