using App.Player.PlayerDecorators;

namespace App.Minigames.HairDressing;

/// <summary>Prepares the hero for the salon as for every game behind a door.</summary>
public sealed class HairDresserGamePlayerDecorator : PlayerDecoratorBase;
