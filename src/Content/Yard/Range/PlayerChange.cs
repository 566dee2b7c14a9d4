namespace Content.Yard.Range;

/// <summary>One key gets the player out of the cart and onto his feet, and back again. Whoever dies there is soon himself again.</summary>
sealed class PlayerChange : Component
{
    const float SecondsDown = 4;

    public Key key = Key.Enter;
    public SceneObject walking = null!, hero = null!;

    CartDriver cart = null!;
    ChaseCamera cartEye = null!;
    SceneObject? cartHints;

    protected override void OnFirstFrame()
    {
        cart = World.Find<CartDriver>()!;
        cartEye = World.Find<ChaseCamera>()!;
        cartHints = World.FindByName("Hints");
        hero.Find<Health>()!.OnDie += (_, _) => Invoke(GetUp, SecondsDown);
    }

    protected override void OnFrame()
    {
        if (Input.Pressed(key))
            Change(!walking.Active);
        // Elsewhere the screen that shows the weapon hears this key.
        else if (walking.Active && Input.Pressed(InputUtils.SwitchWeapon.InputName))
            hero.Find<WeaponInventory>()!.SwitchGun();
    }

    void GetUp()
    {
        hero.Find<Resetor>()!.ResetStates();
        hero.Transform.Position = RangeScenery.Stand;
    }

    void Change(bool onFoot)
    {
        cart.Enabled = !onFoot;
        // Whoever looks for the player or his eye finds the one who is awake.
        cart.Object.Tag = onFoot ? Tags.Untagged : Tags.Player;
        cartEye.Object.Active = !onFoot;
        cartHints.SetActiveSafe(!onFoot);
        // He would drive on with the same keys.
        hero.FindAbove<VehicleComponents>().OrNull()?.KickOffEverybody();
        walking.Active = onFoot;
        // A death or a ride has taken him out of it, and he would walk about here while the player drives.
        hero.Active = onFoot;
        ServiceLocator.GetPlayerModel().SetPlayer(onFoot ? hero : cart.Object);
        if (onFoot)
            walking.FindBelow<CameraRigController>()!.LookAhead(hero.Transform);
        // Whoever was on foot has let it go.
        Input.CursorCaptured = true;
    }
}
