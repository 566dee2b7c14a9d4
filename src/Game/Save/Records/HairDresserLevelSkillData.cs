namespace App.Save;

public sealed class HairDresserLevelSkillData : LevelDataBase;
