using System.Collections;

namespace App.Ads;

/// <summary>A countdown after which the number is back a moment later than the interruption has begun.</summary>
public sealed partial class timeRekl
{
    public IEnumerator deducation()
    {
        yield return CountDown();
        reklama.OrNull()?.Reklam();
        Write(From);
        yield return new WaitRealSeconds(0.3f);
    }
}
