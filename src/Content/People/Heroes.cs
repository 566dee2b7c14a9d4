namespace Content.People;

static class Heroes
{
    static readonly Color skin = Palette.Skins[1], hair = Palette.DarkWood;

    [Template("People/Hero")]
    static SceneObject Hero()
    {
        var hero = new Figure(Physique.Hero, skin, 1, [Faces.Man(skin, hair, Palette.Teal, HeroSuit.Night), Hair.Quiff(hair),
            .. HeroSuit.Whole])
            .BuildLayered("Hero").Alive(Tags.Player, Layers.Player, "Animators/Hero");
        HumanSkeleton.BonesBelow(hero)[(int)HumanBone.Chest].Children.Add([HeroSuit.ScarfTail(-0.1f, 0.056f),
            HeroSuit.ScarfTail(-0.075f, 0.04f)]);
        return hero;
    }
}
