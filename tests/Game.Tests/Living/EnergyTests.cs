/*
 * Spends energy by running and in one blow, and checks that it recovers when left alone.
 */
namespace Game.Tests.Living;

public sealed class EnergyTests : GameTest
{
    [Fact]
    public void Energy_comes_back_as_soon_as_nobody_draws_on_it()
    {
        var energy = Place(new EnergyScript());
        for (var frame = 0; frame < 2 / Picture; frame++)
        {
            energy.ConsumeFastRunEnergy(Picture);
            Run(Picture);
        }
        Assert.Equal(54, energy.CurrentEnergy, 0.1f);

        // Asking for more than there is empties the store to 0, not below.
        energy.ConsumeEnergy(1000);
        Assert.Equal(0, energy.CurrentEnergy);
        Run(10);
        Assert.Equal(0.5f, energy.GetCurrentEnergy(), 0.01f);
        // Switched off, consumption is ignored and the half stays.
        energy.SetIsActiveConsumeEnergy(false);
        energy.ConsumeEnergy(40);
        Assert.Equal(0.5f, energy.GetCurrentEnergy(), 0.01f);
    }
}
