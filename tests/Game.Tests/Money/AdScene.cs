using Content.Ads;

namespace Game.Tests.Money;

/// <summary>A scene with a save, the music box that carries the advertising, and hands.</summary>
public abstract class AdScene : GameTest
{
    protected AdScene()
    {
        Save = Place(new SaveEntities()).PlayerSave;
        Adverts = World.Place(AdServices.AddTo(new("Music") { Tag = Tags.MusicPlayer })).Find<Reklamaa>()!;
    }

    protected PlayerSaveEntity Save { get; }

    protected Reklamaa Adverts { get; }

    protected static AdCard? Card => World.Find<AdCard>();

    protected static void WatchToTheEnd() => RunUntil(() => !Card.Exists());

    protected void CloseEarly()
    {
        Run(0.5f);
        Press(Key.Escape);
        Assert.False(Card.Exists());
    }
}
