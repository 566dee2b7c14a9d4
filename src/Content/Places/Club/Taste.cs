using App.Dancing;

namespace Content.Places.Club;

/// <summary>Somebody in the crowd who dances in one way to a calm tune and in another to a wild one.</summary>
sealed class Taste : BeatFollower
{
    /// <summary>Kinds of dances.</summary>
    public int calm, wild;

    BackgroundDancer dancer = null!;

    protected override void OnCreated() => dancer = Find<BackgroundDancer>()!;

    protected override void OnFrame()
    {
        dancer.rhytmType = Beat.Mood < 0.45f ? calm : wild;
        dancer.CurrentRhytmType = (RhytmType)dancer.rhytmType;
    }
}
