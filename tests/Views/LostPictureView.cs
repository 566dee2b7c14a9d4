/*
 * Takes a picture, lets a renderer throw in the middle of the next, removes it and takes a third,
 * which must equal the first in every pixel. No time is played between the three, so a difference
 * counts as a trace of the fault.
 */
namespace Views;

/// <summary>Something goes wrong in the middle of a picture. Nothing of that is left in the next one.</summary>
public sealed class LostPictureView : View
{
    public override string Scene => "Yard";

    public override IReadOnlyList<Step> Steps => [Wait(1), Picture("before"), LosePicture, Picture("after")];

    static void LosePicture(Stage stage)
    {
        var before = stage.Capture();
        var fault = new Fault();
        World.Place(new SceneObject { Components = { fault } });
        try
        {
            // This capture has to throw; getting past it is the error.
            stage.Capture();
            Log.Error("Nothing went wrong.");
        }
        catch (NotSupportedException)
        {
            fault.Object.DestroyNow();
        }
        if (!stage.Capture().Pixels.AsSpan().SequenceEqual(before.Pixels))
            Log.Error("The next picture is another one.");
    }

    sealed class Fault : Renderer, IDynamicDrawable
    {
        public override Bounds Bounds => new(new(-100), new(100));

        public void Draw(DrawList list, Camera camera) => throw new NotSupportedException();
    }
}
