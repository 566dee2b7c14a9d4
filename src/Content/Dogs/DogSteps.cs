namespace Content.Dogs;

/// <summary>Lets legs follow the trunk: paws stay on the ground where they are, or go where they are told.</summary>
static class DogSteps
{
    /// <param name="paw">Where each is at a share of the time.</param>
    public static PartClip Stepping(this PartClip clip, DogBuild dog, Func<DogLeg, float, DogLeg.Paw>? paw = null)
    {
        foreach (var leg in dog.Legs)
            foreach (var (at, trunk) in clip.Tracks["DogBody"])
            {
                var (upper, lower, foot) = leg.Reach(trunk, paw?.Invoke(leg, at) ?? default);
                clip.Tracks["DogLeg" + leg.Name].Add(at, upper);
                clip.Tracks["DogShin" + leg.Name].Add(at, lower);
                clip.Tracks["DogFoot" + leg.Name].Add(at, foot);
            }
        return clip;
    }
}
