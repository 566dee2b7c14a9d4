namespace App.GUI;

/// <summary>The sign on the map that goes with the train.</summary>
public sealed class TrainMark : Component
{
    protected override void OnFirstFrame()
    {
        if (ServiceLocator.Get<SplineTrainManager>().OrNull() is { } train)
            (train.trainIcon, train.fixedTrainIconYPosition) = (Transform, Transform.Position.Y);
        else
            Object.Active = false;
    }
}
