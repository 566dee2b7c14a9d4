namespace App.Weapons;

static class Surfaces
{
    /// <summary>What a shot meets where nobody and nothing is hit: a plant, soft ground, or else something hard.</summary>
    public static WhoIsResult At(in RayHit hit)
    {
        var thing = hit.Collider;
        if (WhoIs.Compare(thing, WhoIs.Entities.DestroyableVegetation) || thing.TryFind(out Leafy? _))
            return WhoIs.CreateResult(thing.Transform, WhoIs.Entities.Foliage);
        return thing.TryFind(out Soil? soil) && soil.LiesAt(hit.Point)
            ? WhoIs.CreateResult(thing.Transform, WhoIs.Entities.Grass) : default;
    }
}
