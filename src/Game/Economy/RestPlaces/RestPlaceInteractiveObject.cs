/*
 * Lets the hero sit, eat or lie at a piece of furniture, heals him meanwhile, lowers his
 * criminality and can store the place as his spawn position. Rest remembers his weapon and where
 * he stood, switches him to the resting state and moves him to a position of the wanted type.
 * OnUpdate then recovers a little each second or ends the rest when he is struck down or busted.
 * StopRest undoes what Rest did, and also runs when the furniture is deinitialized. Whether he is
 * resting depends only on selectedPosition, which both methods change before they send their
 * message.
 */
namespace App.Houses;

/// <summary>A couch, a bed or a chair: the hero gets better there, and the police forget him.</summary>
public sealed class RestPlaceInteractiveObject : FurnitureInteractiveObject, IRestContext
{
    const int RestStartedText = 4050, SpawnPositionText = 4500;

    /// <summary>Seconds from one look at his health to the next.</summary>
    const float RestInterval = 1;

    /// <summary>Metres within which the place where he begins counts as this one.</summary>
    const float SamePlace = 1;

    /// <summary>He can begin the game here from now on.</summary>
    public bool canSaveSpawnPosition;
    public SoundData[] sounds = [];

    /// <summary>Shares of the whole that a second of rest gives back and takes off.</summary>
    public float healPercentual = 0.05f, criminalityLosePercentual = 0.05f;

    readonly DurationTimer restingTimer = new();
    List<RestPosition> restPositions = [];
    /// <summary>
    /// Null while nobody rests here.
    /// </summary>
    RestPosition? selectedPosition;
    PlayerSaveEntity? playerSave;
    PlayerModel player = null!;
    CrimeManager? crimeManager;
    CameraManager? cameraManager;
    AudioSource? audioSource;
    /// <summary>
    /// Where he is put when he gets up: where he stood before, unless he was struck down.
    /// </summary>
    Vector3 standPosition;

    /// <summary>When he lay down; he takes it up again.</summary>
    ICharacterModeController? heldWeapon;

    public SpawnPoint? SpawnPoint { get; set; }

    public Transform? CameraPosition { get; set; }

    /// <summary>
    /// The save holds only a position and not which furniture it belongs to, so the place is
    /// recognised by distance: 0.4 m away counts, 1.5 m doesn't.
    /// </summary>
    public bool IsSpawnPositionSet => playerSave is not null && Vector3.Distance(playerSave.spawnPosition, SpawnPosition) < SamePlace;

    public bool IsResting => selectedPosition.Exists();

    public bool CanSaveSpawnPosition => canSaveSpawnPosition;

    /// <summary>
    /// Without a spawn point from the house, the furniture's own position serves.
    /// </summary>
    Vector3 SpawnPosition => (SpawnPoint.Exists() ? SpawnPoint.Transform : Transform).Position;

    public void Rest(RestType type)
    {
        // Several positions may have the same type, and one of them is chosen by chance. Without
        // any, or when he already rests, nothing happens.
        var candidates = restPositions.FindAll(position => position.type == type);
        if (candidates.Count == 0 || IsResting || !player.Transform.Exists())
            return;
        var chosen = Chance.Of(candidates);
        // Has to be looked up before TryStopAll, after which no weapon would be running any more.
        // If both were running, the first in the array is kept.
        heldWeapon = Array.Find<ICharacterModeController?>([player.ShotController, player.meleeWeaponController],
            static weapon => weapon.OrNull()?.Running() == true);
        // Nobody boxes or hovers in his bed.
        player.CharacterModesHandler.OrNull()?.TryStopAll();
        // Taken before SetPose moves him, or he would get up inside the furniture.
        standPosition = player.Transform.Position;
        // Makes his body kinematic before he is moved, so that physics doesn't push him off the
        // furniture.
        SetRestState(type, isOn: true);
        player.Transform.SetPose(chosen.Position, chosen.Rotation);
        Say(RestStartedText);
        restingTimer.Run(RestInterval);
        LookFromAside();
        selectedPosition = chosen;
        ServiceLocator.SendMessage(MessageID.Player.RestStarted, this, chosen);
    }

    public void StopRest()
    {
        // Makes the call harmless when nobody rests, as when unused furniture is despawned.
        if (!selectedPosition.Exists())
            return;
        // Needs the type of the position, so selectedPosition may be cleared only later.
        SetRestState(selectedPosition.type, isOn: false);
        player.Transform.OrNull()?.Position = standPosition;
        // There is no couch below him any more while he would get up.
        if (player.RagdollHelper.OrNull() is not { Ragdolled: true })
            player.PlayerAnimatorHandler.OrNull()?.GroundedState.RunPrompt();
        heldWeapon.OrNull()?.Run();
        cameraManager.OrNull()?.SetPlayerCamera();
        // Cleared before the message, so that whoever receives it finds IsResting false.
        selectedPosition = null;
        ServiceLocator.SendMessage(MessageID.Player.RestEnded, this);
    }

    public void SetSpawnPosition() => StoreSpawnPosition(SpawnPosition);

    /// <summary>
    /// The zero vector stands for no chosen place. The player sees the same text as when he sets
    /// one.
    /// </summary>
    public void CleanSpawnPosition() => StoreSpawnPosition(Vector3.Zero);

    public void GetRestTypes(List<RestType> result)
    {
        // Adds to the caller's list without emptying it, and a type appears once for each position
        // that has it.
        foreach (var position in restPositions)
            result.Add(position.type);
    }

    protected override void OnInitialized()
    {
        base.OnInitialized();
        Register();
        playerSave = ServiceLocator.Get<SaveEntities>(showError: true).OrNull()?.PlayerSave;
        player = ServiceLocator.GetPlayerModel();
        crimeManager = ServiceLocator.Get<CrimeManager>();
        cameraManager = ServiceLocator.Get<CameraManager>();
        audioSource = Find<AudioSource>();
        restPositions = FindAllBelow<RestPosition>();
    }

    protected override void OnDeinitialized()
    {
        // The furniture may vanish under a resting hero, who would otherwise stay without control.
        StopRest();
        Unregister();
    }

    protected override void OnUpdate()
    {
        if (!IsResting)
            return;
        // Whoever is struck down on his couch lies on the floor, or in the hospital, and doesn't go back to the couch.
        if (player.Health.OrNull()?.Dead() == true || player.RagdollHelper.OrNull() is { Ragdolled: true })
        {
            // Overwrites the remembered place with his present one, so that StopRest leaves him
            // where he is.
            standPosition = player.Transform!.Position;
            StopRest();
        }
        else if (crimeManager.OrNull() is { Busted: true })
            StopRest();
        else if (restingTimer.Done())
            Recover();
    }

    void LookFromAside()
    {
        if (!cameraManager.Exists() || !cameraManager.RestPlaceCamera.Exists())
            return;
        cameraManager.RestPlaceCamera.CameraPosition = CameraPosition;
        cameraManager.SetRestPlaceCamera();
    }

    /// <summary>
    /// With a MaxHealth of 200 and a share of 0.05, each second gives back 10, until
    /// GetCurrentHealth reaches 1. Criminality falls by the same share of maxCrime but not below 0:
    /// with a maximum of 100, a value of 3 becomes 0 and not -2.
    /// </summary>
    void Recover()
    {
        if (player.Health.OrNull() is { } health && health.GetCurrentHealth() < 1)
            health.Heal(health.MaxHealth * healPercentual);
        if (crimeManager.Exists() && crimeManager.criminalityValue > 0)
            crimeManager.criminalityValue = MathF.Max(0, crimeManager.criminalityValue - crimeManager.maxCrime * criminalityLosePercentual);
        // The timer runs once only, so it has to be started again for the next second.
        restingTimer.Run(RestInterval);
    }

    /// <summary>
    /// Used both ways, so that getting up resets just the flag that resting set. While he rests, he
    /// takes no control and physics doesn't move him.
    /// </summary>
    void SetRestState(RestType type, bool isOn)
    {
        if (player.PlayerController.OrNull() is not { } hero)
            return;
        if (type == RestType.SitDown)
            hero.IsSitting = isOn;
        else if (type == RestType.Eat)
            hero.IsEatSitting = isOn;
        else if (type == RestType.LieDown)
            hero.IsLyingDown = isOn;
        else
            Log.Error($"Unknown RestType {type}");
        hero.controlled = !isOn;
        hero.Find<RigidbodyHelper>().OrNull()?.SetKinematic(isOn, this);
        PlaySound(type, isOn);
    }

    void PlaySound(RestType type, bool isOn)
    {
        if (!audioSource.Exists())
            return;
        // Getting up stops whatever plays. A type without a sound or without a clip starts
        // nothing.
        if (!isOn)
            audioSource.Stop();
        else if (Array.Find(sounds, sound => sound.Type == type) is { Clip: { } clip } found)
        {
            (audioSource.clip, audioSource.loop) = (clip, found.IsLoop);
            audioSource.Play();
        }
    }

    /// <summary>
    /// Writes the save at once, so the choice doesn't wait for a later save. Without a save,
    /// nothing is stored or said.
    /// </summary>
    void StoreSpawnPosition(Vector3 position)
    {
        if (playerSave is null)
            return;
        playerSave.spawnPosition = position;
        playerSave.Save();
        Say(SpawnPositionText);
    }

    void Say(int textID) => ServiceLocator.SendMessage(MessageID.GUI.ShowText, this, LocalizationManager.GetLocalizedText(textID));

    public sealed class SoundData
    {
        public RestType Type;
        public AudioClip? Clip;
        public bool IsLoop;
    }
}
