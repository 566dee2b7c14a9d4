namespace Content.Catalogues;

static class Ropes
{
    /// <summary>Whoever is pulled from far away has more room to fall.</summary>
    [Asset("Settings/RopePullCurve")]
    static RopePullCurve Pull() => new() { humanCurve = new() { { 0, 1.2f }, { 5, 2 }, { 20, 3.5f }, { 40, 5 } } };
}
