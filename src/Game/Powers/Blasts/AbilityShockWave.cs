namespace App.Powers;

/// <summary>A wave that runs out from a point at the height of its owner.</summary>
public sealed class AbilityShockWave : AbilityBlast
{
    public override void OnEffectStart(string data)
    {
        Log.Info($"Effect Start {data}");
        base.OnEffectStart(data);
    }

    protected override void OnActivated(Vector3 position)
    {
        ShowEffect();
        Explode(position with { Y = OwnersPlace.Y });
        Rest();
    }

    protected override bool OnHasValidConditions() => !Settings.isPassive || IsReady;
}
