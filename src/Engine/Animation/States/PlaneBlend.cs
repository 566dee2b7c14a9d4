using System.Collections;

namespace Engine.Animation;

/// <summary>
/// Plays motions together by where two float parameters lie between them:
/// <c>new PlaneBlend("StrafeX", "StrafeY") { { 0, 0, stand }, { 0, 1, ahead }, { 1, 0, right } }</c>.
/// </summary>
public sealed class PlaneBlend(string parameterX, string parameterY) : Motion, IEnumerable<(Vector2 Place, Motion Motion)>
{
    readonly int hashX = NameHash.Of(parameterX), hashY = NameHash.Of(parameterY);
    readonly List<(Vector2 Place, Motion Motion)> stops = [];

    internal override IEnumerable<AnimationClip> Clips => stops.SelectMany(stop => stop.Motion.Clips);

    public void Add(float x, float y, Motion motion) => stops.Add((new(x, y), motion));

    public IEnumerator<(Vector2 Place, Motion Motion)> GetEnumerator() => stops.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    internal override void Mix(AnimatorParameters parameters, float weight, ClipMix into)
    {
        var place = new Vector2(parameters[hashX], parameters[hashY]);
        var sum = 0f;
        for (var i = 0; i < stops.Count; i++)
            sum += Share(i, place);
        for (var i = 0; i < stops.Count; i++)
            if (Share(i, place) is > 0 and var share)
                stops[i].Motion.Mix(parameters, weight * share / sum, into);
    }

    /// <summary>1 on the stop itself, falling to 0 on the way to every other one. Never 0 for all.</summary>
    float Share(int stop, Vector2 place)
    {
        var share = 1f;
        var own = stops[stop].Place;
        for (var i = 0; i < stops.Count; i++)
            if (i != stop)
            {
                var way = stops[i].Place - own;
                share = MathF.Min(share, 1 - Vector2.Dot(place - own, way) / way.LengthSquared());
            }
        return MathF.Max(share, 0);
    }
}
