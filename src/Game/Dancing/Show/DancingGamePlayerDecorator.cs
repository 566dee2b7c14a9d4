using App.Player.PlayerDecorators;

namespace App.Dancing;

/// <summary>Prepares the hero for the dance floor as for every game behind a door.</summary>
public sealed class DancingGamePlayerDecorator : PlayerDecoratorBase;
