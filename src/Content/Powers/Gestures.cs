namespace Content.Powers;

/// <summary>How the hero holds himself while he casts: values of the animator's "MagicShield".</summary>
static class Gestures
{
    /// <summary>Something grows between both hands. The two look the same.</summary>
    public const int Weave = 1, Conjure = 2;

    public const int Slam = 11, Call = 12, Push = 13, Vanish = 14, Hurl = 15, Ward = 16, Storm = 17;
}
