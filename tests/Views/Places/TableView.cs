namespace Views.Places;

/// <summary>Somebody who plays at a table with his mouse.</summary>
public abstract class TableView : View
{
    /// <summary>A thing on the table.</summary>
    protected static Step Tap(string name) => Click(() =>
    {
        var place = Camera.Main!.WorldToScreen(World.FindByName(name)!.Transform.Position);
        return new Vector2(place.X, place.Y);
    });

    /// <summary>On the screen.</summary>
    protected static Step Click(Func<Button> button) => Click(() =>
    {
        var middle = button().Transform.TransformPoint(new(button().Rect.Area.Center, 0));
        return new Vector2(middle.X, middle.Y);
    });

    static Step Click(Func<Vector2> at) => stage =>
    {
        stage.Hands.MoveMouse(at());
        stage.Play(0.04f);
        stage.Hands.Hold(Key.MouseLeft);
        stage.Play(0.06f);
        stage.Hands.Release(Key.MouseLeft);
        stage.Play(0.06f);
    };
}
