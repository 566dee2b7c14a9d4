namespace App.Player;

/// <summary>Flies the hero where the camera looks.</summary>
public sealed class FlyController : Component, ICharacterModule
{
    public FlyStyle flyStyle;

    /// <summary>Which way of flying the animator shows.</summary>
    public float flyType;
    public float upForce = 100, downForce = 200, horizontalForce = 200;
    public float drag = 1;

    /// <summary>Degrees in a physics step.</summary>
    public float movingTurnSpeed = 360;
    public float underwaterForceReduction = 0.45f;
    public ParticleSystem[] particleSystems = [], underwaterParticleSystems = [];
    public AudioSource? flyAudioSource;

    public bool running { get; private set; }

    public bool Runnable() => false; // open

    public void Run() { } // open

    public bool Running() => running;

    public void Stop() { } // open

    public void Control(bool flyPressedDown, bool upPressed, bool downPressed, float horizontalInput, float verticalInput) { } // open
}
