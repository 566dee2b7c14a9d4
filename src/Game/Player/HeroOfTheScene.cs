namespace App.Player;

public static class HeroOfTheScene
{
    extension(ServiceLocator)
    {
        /// <summary>The scene's hero, whoever plays him at the time.</summary>
        public static PlayerModel GetPlayerModel() => ServiceLocator.GetModel(static () =>
            new PlayerModel(ServiceLocator.GetGameObject(Tags.Player), isRoot: true));
    }
}
