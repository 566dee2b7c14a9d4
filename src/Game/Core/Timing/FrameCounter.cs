namespace App.Core;

/// <summary>Spreads work over frames: asked once a frame, it answers true once in <c>fetchIndex + 1</c> times.</summary>
public sealed class FrameCounter(int fetchIndex, int currentFrameNum)
{
    public int FetchIndex { get; set; } = fetchIndex;

    public int CurrentFrameNum { get; set; } = currentFrameNum;

    public bool Fetch()
    {
        if (CurrentFrameNum >= FetchIndex)
        {
            CurrentFrameNum = 0;
            return true;
        }
        CurrentFrameNum++;
        return false;
    }

    public void Reset() => CurrentFrameNum = 0;

    public void PrepareToTrueFetch() => CurrentFrameNum = FetchIndex;
}
