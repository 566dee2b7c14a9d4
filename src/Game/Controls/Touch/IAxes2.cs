namespace App.GUI.InputHandling;

/// <summary>A stick, pad or pair of axes that gives two values at once.</summary>
public interface IAxes2
{
    Vector2 GetAxes();
    bool Touched();
}
