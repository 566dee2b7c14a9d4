/*
 * Walks the hero through plain, uncontrolled, flying and climbing modes and checks for each which
 * mode is reported and which masks accept it. TryStopAll lies between flying and climbing, so that
 * each begins from the plain mode.
 */
namespace Game.Tests.Player;

public sealed class ModesTests : HeroTest
{
    const CharacterMode Grenades = CharacterMode.Default | CharacterMode.AdvancedFight | CharacterMode.Gun | CharacterMode.Fly
        | CharacterMode.Glider | CharacterMode.Swim;

    /// <summary>
    /// Lacks Uncontrolled and Climb, and the test relies on its being refused in both.
    /// </summary>
    const CharacterMode Rope = CharacterMode.Default | CharacterMode.Glide | CharacterMode.Swim;

    [Fact]
    public void Masks_tell_what_may_begin()
    {
        var hero = Meet();
        Run(0.1f);
        var modes = Of<CharacterModesHandler>(hero);
        Assert.Equal(CharacterMode.Default, modes.GetRunningMode());
        Assert.True(modes.ContainsRunningProvidersFlags(Rope));
        Assert.False(modes.ContainsRunningProvidersFlags(CharacterMode.Uncontrolled));
        // He sits in no vehicle, so there is no driver to act on.
        Assert.False(modes.TryRunVehicleDrivers(onlyThrowOutDriver: false));

        Of<PlayerController>(hero).controlled = false;
        Assert.Equal(CharacterMode.Uncontrolled, modes.GetRunningMode());
        // The same mask was accepted a moment ago: losing control replaces the plain mode instead
        // of adding to it.
        Assert.False(modes.ContainsRunningProvidersFlags(Rope));
        Assert.True(modes.ContainsRunningProvidersFlags(CharacterMode.Uncontrolled));

        Of<PlayerController>(hero).controlled = true;
        Of<FlyController>(hero).Run();
        // Nothing holds on to a flyer: every mask with the plain mode lets him go on.
        Assert.Equal(CharacterMode.Fly, modes.GetRunningMode());
        Assert.True(modes.ContainsRunningProvidersFlags(Grenades));
        modes.TryStopAll();
        Assert.Equal(CharacterMode.Default, modes.GetRunningMode());

        Of<ClimbController>(hero).Run();
        Assert.Equal(CharacterMode.Climb, modes.GetRunningMode());
        // Unlike in flight, the plain mode in the mask does not help while he climbs.
        Assert.False(modes.ContainsRunningProvidersFlags(Rope));
        modes.TryStopAll();
        Assert.Equal(CharacterMode.Default, modes.GetRunningMode());
    }
}
