/*
 * Keeps the little map and the signs on the map plane in step with the game. OnCreated finds the
 * plane, the spawners and the two managers; from then on the managers' events switch targets on
 * and off, while OnLateFrame moves the hero's sign, the map's view, the objective's icon and the
 * cursors. Whether a target is on stands in no field of its own: the Active flag of its icon on
 * the plane tells it, so these icons are picture and state at once. Parked vehicles are left to
 * one ParkedMachines for each spawner found.
 */
namespace App.GUI;

/// <summary>
/// Moves the little map with the hero and its heading with his view, places the signs on the map plane, and points from the rim to
/// targets that lie outside.
/// </summary>
[CreationOrder(WakeOrder.Screens)]
public sealed class MiniMap : Component
{
    /// <summary>Metres up to which parked machines are shown.</summary>
    const float TankVisibilityDistance = 600, MechVisibilityDistance = 600;
    const float SpecialVehiclesVisibilityDistance = 600, HelicopterVisibilityDistance = 600;

    /// <summary>Above the plane, in metres.</summary>
    const float PlayerIconHeight = 5, ViewHeight = 10;

    /// <summary>Metres within which the hero's own sign covers that of a target.</summary>
    const float Covered = 20;

    public Camera miniMapCamera = null!;
    public SceneObject playerIconTemplate = null!;

    /// <summary>Carries the camera of the little map.</summary>
    public Transform miniMapViewTransform = null!;
    public UiRect? targetCursor, objectiveCursor;

    readonly List<ParkedMachines> parked = new(4);
    MapPlane? mapPlane;
    Transform? playerTransform, cameraTransform, playerIconTransfom;
    QuestManager? questManager;
    MissionManager? missionManager;
    /// <summary>
    /// Asked for its position in each late frame, so that an objective that moves is followed; the
    /// job's place in target is only what was handed over when it was set.
    /// </summary>
    INavigationItem? objectiveNavigation;
    Vector3 target;

    public Transform? PlayerIconTransform => playerIconTransfom;

    /// <summary>
    /// Puts out the earlier target of the same kind first: a new job may use another icon, and the
    /// old one would stay lit. An objective leaves the field target alone, so that a quest and a
    /// job can be shown side by side.
    /// </summary>
    public void ActivateTargetCursor(Vector3 target, TargetCursorType type)
    {
        var isObjective = type == TargetCursorType.Objective;
        DeactivateTargetCursor(isObjective);
        if (!isObjective)
            this.target = target;
        (isObjective ? objectiveCursor : targetCursor).SetActiveSafe(true);
        var icon = mapPlane.OrNull()?.IconOf(type);
        SetIconPosition(icon, target);
        icon.SetActiveSafe(true);
    }

    /// <summary>The quest's target, or that of the job.</summary>
    public void DeactivateTargetCursor(bool isObjective)
    {
        var cursor = isObjective ? objectiveCursor : targetCursor;
        if (!cursor.Exists() || !mapPlane.Exists())
            return;
        cursor.Object.Active = false;
        if (isObjective)
        {
            mapPlane.objectiveIcon.SetActiveSafe(false);
            return;
        }
        foreach (var icon in mapPlane.JobIcons)
            icon.SetActiveSafe(false);
        // It is not among JobIcons: it goes out with the job, but does not count in HasJobTarget.
        mapPlane.hangarIcon.SetActiveSafe(false);
    }

    protected override void OnCreated()
    {
        mapPlane = ServiceLocator.Get<MapPlane>();
        if (!mapPlane.Exists())
        {
            // Nothing has been subscribed yet, and the later methods, which use mapPlane without
            // asking, rely on this switch.
            Enabled = false;
            return;
        }
        playerTransform = ServiceLocator.GetGameObject(Tags.Player, showError: true).OrNull()?.Transform;
        playerIconTransfom = playerIconTemplate.Instantiate(mapPlane.Object).Transform;
        Follow(ServiceLocator.Get<TankSpawner>(), mapPlane.tankIcons, TankVisibilityDistance);
        Follow(ServiceLocator.Get<MechSpawner>(), mapPlane.mechIcons, MechVisibilityDistance);
        Follow(ServiceLocator.Get<SpecialVehicleSpawner>(), mapPlane.specialVehicleIcons, SpecialVehiclesVisibilityDistance);
        Follow(ServiceLocator.Get<HelicopterSpawner>(), mapPlane.helicopterIcons, HelicopterVisibilityDistance);
        questManager = ServiceLocator.Get<QuestManager>();
        if (questManager.Exists())
            questManager.QuestChanged += OnQuestChanged;
        missionManager = ServiceLocator.Get<MissionManager>();
        if (missionManager.Exists())
            missionManager.TargetChanged += OnJobTargetChanged;
        targetCursor.SetActiveSafe(false);
        objectiveCursor.SetActiveSafe(false);
        foreach (var icon in mapPlane.atmIcons)
            icon.SetActiveSafe(false);
    }

    protected override void OnFirstFrame()
    {
        PlaceIcons(mapPlane!.questProviderIcons, questManager.OrNull()?.questProviders.Select(giver => giver.Position) ?? []);
        PlaceIcons(mapPlane.atmIcons,
            ServiceLocator.Get<ATMManager>().OrNull()?.Terminals.Select(terminal => terminal.Transform.Position) ?? []);
    }

    protected override void OnLateFrame()
    {
        if (!playerTransform.Exists() || !FindCamera())
            return;
        var (hero, plane) = (playerTransform.Object.Whereabouts, mapPlane!.Transform.Position.Y);
        playerIconTransfom!.SetPose(hero with { Y = plane + PlayerIconHeight }, Maths.Euler(90, playerTransform.EulerAngles.Y));
        // Half a turn more, for which the negative size of its camera makes up.
        miniMapViewTransform.SetPose(
            hero with { Y = plane + ViewHeight }, Maths.Euler(90, cameraTransform!.EulerAngles.Y + 180));
        // objectiveNavigation stays set when its objective is hidden, so the icon's flag has to be
        // asked as well.
        if (objectiveNavigation.Exists() && mapPlane.objectiveIcon.Exists() && mapPlane.objectiveIcon.Active)
        {
            SetIconPosition(mapPlane.objectiveIcon, objectiveNavigation.Position);
            Point(objectiveCursor, objectiveNavigation.Position);
        }
        if (HasJobTarget())
            Point(targetCursor, target);
        foreach (var machines in parked)
            machines.ShowNear(hero);
    }

    protected override void OnDestroyed()
    {
        // Spawners and managers would otherwise go on calling a map that is gone.
        foreach (var machines in parked)
            machines.Forget();
        if (questManager.Exists())
            questManager.QuestChanged -= OnQuestChanged;
        if (missionManager.Exists())
            missionManager.TargetChanged -= OnJobTargetChanged;
    }

    bool FindCamera()
    {
        // Looked up again in each late frame until there is one, and also once the known one is
        // gone.
        if (!cameraTransform.Exists())
            cameraTransform = ServiceLocator.GetCamera().OrNull()?.Transform;
        return cameraTransform.Exists();
    }

    void Follow(RandomVehicleSpawner? spawner, SceneObject?[] icons, float reach)
    {
        // Done without a spawner, too, since then no ParkedMachines is made that could put these
        // icons out.
        foreach (var icon in icons)
            icon.SetActiveSafe(false);
        if (spawner.Exists())
            parked.Add(new(spawner, icons, reach));
    }

    bool HasJobTarget()
    {
        foreach (var icon in mapPlane!.JobIcons)
            if (icon.Exists() && icon.Active)
                return true;
        return false;
    }

    /// <summary>Only to what lies outside the little map, or under the hero's own sign in its middle.</summary>
    void Point(UiRect? cursor, Vector3 at)
    {
        if (!cursor.Exists())
            return;
        var way = Maths.Flat(at - playerTransform!.Object.Whereabouts);
        // With a camera size of -100 the cursor shows below 20 metres and again from about 95.3
        // on: 96 * 1.05 is 100.8, but 95 * 1.05 is only 99.75. In between the target's own sign is
        // left to show the place.
        var distance = way.Length();
        // The rim cuts off what is only just inside.
        cursor.Object.Active = distance < Covered || distance * 1.05f > MathF.Abs(miniMapCamera.orthographicSize);
        // The angle between the view and the way to the target; one straight ahead gives 0 and
        // leaves the cursor unturned.
        cursor.Transform.LocalEulerAngles =
            new(0, 0, -Maths.SignedAngle(Maths.Flat(cameraTransform!.Forward), way, Vector3.UnitY));
    }

    void OnQuestChanged(Quest quest)
    {
        if (quest.CurrentObjective.OrNull() is not { } objective)
            return;
        objectiveNavigation = objective;
        if (objective.ShowOnMap && objective.currentState == GameplayObjective.State.Active)
            ActivateTargetCursor(objectiveNavigation.Position, TargetCursorType.Objective);
        else
            DeactivateTargetCursor(isObjective: true);
    }

    void OnJobTargetChanged()
    {
        // A target of null does not match the pattern, and so the job's cursor and icons go out.
        if (missionManager!.Target is var (place, sign))
            ActivateTargetCursor(place, sign);
        else
            DeactivateTargetCursor(isObjective: false);
    }

    /// <summary>As many as there are icons for.</summary>
    static void PlaceIcons(SceneObject?[] icons, IEnumerable<Vector3> places)
    {
        // Zip ends with the shorter of the two: of five places and three icons the last two places
        // get none. Icons left over are not touched; those of the ATMs are off since OnCreated.
        foreach (var (icon, place) in icons.Zip(places))
        {
            SetIconPosition(icon, place);
            icon.SetActiveSafe(true);
        }
    }

    /// <summary>It keeps its height.</summary>
    internal static void SetIconPosition(SceneObject? icon, Vector3 position)
    {
        if (icon.Exists())
            icon.Transform.Position = position with { Y = icon.Transform.Position.Y };
    }
}
