namespace Content.Powers;

/// <summary>How the hero holds himself while he casts: values of the animator's "MagicShield".</summary>
static class Gestures
{
    public const int Slam = 11, Call = 12, Push = 13, Vanish = 14, Hurl = 15, Ward = 16, Storm = 17;
}
