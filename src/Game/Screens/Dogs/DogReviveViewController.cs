/*
 * Lists the context's dead dogs for the view, asks at an interval whether there is a video, and
 * passes a chosen dog on to be revived with one. Each message of a revival builds the list anew,
 * and once it is empty the last gameplay view returns. However the view is left, hiding it stops
 * the timer and has the context respawn the living dogs.
 */
namespace App.GUI;

/// <summary>The hero is back from the dead: his dogs may follow for a video each.</summary>
public sealed class DogReviveViewController : BaseController<DogReviveView, IDogReviveContext>
{
    public AudioClip? clickSound;

    /// <summary>Seconds until it asks again whether there is a video.</summary>
    public float checkAdsInterval = 1;

    readonly DurationTimer checkTimer = new(TimeType.Unscaled);
    readonly List<DogData> data = new(2);
    ShopSounds? sounds;

    protected override void OnInitialize()
    {
        sounds = ServiceLocator.Get<ShopSounds>();
        (view.Close, view.Revive) = (Close, Revive);
        Hear(MessageID.Dog.Revived, OnRevived);
    }

    protected override void OnShow(bool resume)
    {
        ListDead();
        // Lets the first refresh ask for a video at once instead of after a whole interval.
        checkTimer.FakeDone(checkAdsInterval);
    }

    protected override void OnHide(bool suspend)
    {
        checkTimer.Stop();
        context.OrNull()?.RespawnAlive();
    }

    protected override void OnRefresh(bool force)
    {
        if (!checkTimer.Done())
            return;
        // Without a context the left side is null, which is not true, so no video is offered.
        view.isAdAvailable.Value = context.OrNull()?.IsAdReviveAvailable == true;
        checkTimer.Run(checkAdsInterval);
    }

    void ListDead()
    {
        // The view gets the same list object each time, so only DataChanged tells it that the
        // content is new.
        data.Clear();
        foreach (var dog in context.OrNull()?.Dogs ?? [])
            if (!dog.IsAlive)
                data.Add(new(dog.Settings.id, dog.DisplayName, IsAlive: false));
        (view.Data, view.DataChanged) = (data, true);
    }

    void Revive(string id)
    {
        sounds.OrNull()?.Play(clickSound);
        if (context.Exists())
            context.ReviveWithAd(context.Dogs.Find(dog => dog.Settings.id == id));
    }

    void Close()
    {
        sounds.OrNull()?.Play(clickSound);
        viewsManager.ShowLastGameplayView();
    }

    void OnRevived()
    {
        ListDead();
        if (data.Count == 0)
            viewsManager.ShowLastGameplayView();
    }
}
