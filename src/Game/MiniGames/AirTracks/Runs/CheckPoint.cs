namespace App.AirTracks;

/// <summary>A gate over the road. The gates of a track count one after the other.</summary>
public sealed class CheckPoint : Component
{
    /// <summary>Seconds until a taken gate disappears.</summary>
    const float SecondsToClear = 1.5f;

    /// <summary>Where cars are put back from then on.</summary>
    public RespawnPoint? changeRespawnPoint;

    public ParticleSystem? takeParticles;

    /// <summary>They mark an open gate.</summary>
    public ParticleSystem[] defaultParticles = [];

    TrackManager trackManager = null!;

    public bool Taken { get; private set; }

    public bool IsNextToTake { get; set; }

    /// <summary>Not yet driven through in this run.</summary>
    public bool IsOpen => !Taken && Object.Active;

    public RespawnPoint? ChangeRespawnPoint => changeRespawnPoint;

    public void Open(TrackManager track)
    {
        trackManager = track;
        CancelInvoke(StopAndClear);
        Object.Active = true;
        Taken = IsNextToTake = false;
        LightUp(true);
    }

    public void TakeCheckpoint()
    {
        Taken = true;
        LightUp(false);
        takeParticles.OrNull()?.Play();
        trackManager.TakeCheckpoint();
        if (changeRespawnPoint.Exists())
            trackManager.CurrentRespawnPoint = changeRespawnPoint;
        IsNextToTake = false;
        Invoke(StopAndClear, SecondsToClear);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Object.Tag != Tags.HandleTrigger || Taken || !trackManager.Exists())
            return;
        // Whoever has left one out is put back to take that as well. This one counts already.
        if (!IsNextToTake)
            trackManager.RespawnCar();
        TakeCheckpoint();
    }

    void StopAndClear()
    {
        Taken = false;
        LightUp(true);
        Object.Active = false;
    }

    void LightUp(bool isOn)
    {
        foreach (var light in defaultParticles)
            light.emits = isOn;
    }
}
