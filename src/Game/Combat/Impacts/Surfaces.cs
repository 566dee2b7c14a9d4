namespace App.Weapons;

static class Surfaces
{
    /// <summary>What a shot meets where nobody and nothing is hit: a plant, the train, soft ground, or else something hard.</summary>
    public static WhoIsResult At(in RayHit hit)
    {
        var thing = hit.Collider;
        if (WhoIs.Compare(thing, WhoIs.Entities.DestroyableVegetation))
            return WhoIs.CreateResult(thing.Transform, WhoIs.Entities.Foliage);
        if (thing.FindAbove<SplineTrainCarManager>().Exists())
            return WhoIs.CreateResult(thing.Transform, WhoIs.Entities.Vehicle);
        return Soil.LiesAt(hit) ? WhoIs.CreateResult(thing.Transform, WhoIs.Entities.Grass) : default;
    }
}
