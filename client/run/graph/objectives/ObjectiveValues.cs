namespace Trailvex.Client.Run;

/// <summary>Reads the optional fields of an objective message.</summary>
internal static class ObjectiveValues
{
    public static float MissionPoints(this BaseObjectiveDetail detail) => detail.MissionPointsValue is INumericValue points ? points.AsFloat() : 0;

    public static bool EnemyExploded(this BaseObjectiveDetail detail) => detail.EnemyExplodedValue is BooleanValue { Value: true };
}
