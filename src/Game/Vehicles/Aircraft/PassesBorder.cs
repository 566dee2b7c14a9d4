namespace App.Vehicles;

/// <summary>Lets aircraft and rockets fly over the border that holds back everybody else.</summary>
public sealed class PassesBorder : Component
{
    protected override void OnFirstFrame()
    {
        if (World.Find<FootBorder>().OrNull() is not { } border)
            return;
        foreach (var own in FindAllBelow<Collider>(includeInactive: true))
            foreach (var wall in border.FindAllBelow<Collider>())
                own.IgnoreCollision(wall);
    }
}
