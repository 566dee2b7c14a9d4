namespace App.Weapons;

/// <summary>The picture through a scope: the hero and the crosshair are hidden, the gun is close, the view is narrow.</summary>
sealed class ScopeView(SceneObject hero)
{
    /// <summary>Frames for which the camera is kept on the aim point while the view changes.</summary>
    const int FramesOfCorrection = 5;

    readonly SceneObject? crosshair = ServiceLocator.GetGameObject(Tags.CrossHair);
    readonly Transform? virtualTarget = ServiceLocator.GetGameObject(Tags.VirtualTarget).OrNull()?.Transform;
    readonly CameraRigController? rig = ServiceLocator.Get<CameraRigController>();
    readonly List<Renderer> hidden = [];
    IWeapon? weapon;

    /// <summary>Cameras change with vehicles and places.</summary>
    Camera? camera;
    float defaultFieldOfView, leastAspect;
    Vector3 aimTargetPosition;
    int framesLeft;

    public bool IsReady => crosshair.Exists();

    public void Open(IWeapon held, FpsWeapon scope)
    {
        (weapon, camera) = (held, Camera.Main);
        if (camera.Exists())
            (defaultFieldOfView, leastAspect) = (camera.fieldOfView, camera.leastAspect);
        CorrectView(() =>
        {
            crosshair.SetActiveSafe(false);
            foreach (var renderer in hero.FindAllBelow<Renderer>())
                if (renderer.Enabled)
                {
                    renderer.Enabled = false;
                    hidden.Add(renderer);
                }
            ShowMuzzles(false);
            scope.Object.Active = true;
            Narrow(scope.fieldOfView);
            // The tube is as high as the picture, whatever its shape.
            if (camera.Exists())
                camera.leastAspect = 0;
        });
    }

    public void Narrow(float fieldOfView)
    {
        if (camera.Exists())
            camera.fieldOfView = fieldOfView;
    }

    public void Close() => CorrectView(() =>
    {
        crosshair.SetActiveSafe(true);
        foreach (var renderer in hidden)
            if (renderer.Exists())
                renderer.Enabled = true;
        hidden.Clear();
        ShowMuzzles(true);
        if (camera.Exists())
            (camera.fieldOfView, camera.leastAspect) = (defaultFieldOfView, leastAspect);
    });

    public void FaceAimPoint()
    {
        if (virtualTarget.Exists())
            hero.Transform.LookAt(virtualTarget.Position with { Y = hero.Transform.Position.Y });
    }

    public void KeepAimPoint()
    {
        if (framesLeft <= 0)
            return;
        framesLeft--;
        rig.OrNull()?.TurnTo(aimTargetPosition);
    }

    /// <summary>The crosshair stays on what the player aims at, though the view grows or shrinks around it.</summary>
    void CorrectView(Action change)
    {
        change();
        if (!rig.Exists() || !virtualTarget.Exists() || !camera.Exists() || !crosshair.Exists())
            return;
        var aim = virtualTarget.Position;
        var eye = rig.Transform;
        eye.LookAt(aim);
        var depth = Vector3.Dot(aim - eye.Position, eye.Forward);
        var marker = crosshair.Transform.Position;
        var missed = camera.ScreenToWorld(new(marker.X, marker.Y, depth)) - aim;
        aimTargetPosition = aim - (missed - eye.Forward * Vector3.Dot(missed, eye.Forward));
        framesLeft = FramesOfCorrection;
    }

    /// <summary>The flash of the real gun would be in the way.</summary>
    void ShowMuzzles(bool isShown)
    {
        if (weapon is WeaponLauncher launcher && launcher.Exists())
            foreach (var muzzle in launcher.MissileOuter)
                muzzle.Object.Active = isShown;
    }
}
