namespace Content.Gallery;

/// <summary>Whoever comes in may have left a game that stood still, and a mouse that turned a hero's head.</summary>
sealed class Doorstep : Component
{
    protected override void OnCreated()
    {
        Time.Scale = 1;
        (Input.CursorCaptured, Input.CursorVisible) = (false, true);
    }
}
