/*
 * Checks an id by looking it up in the loaded game data and testing the type of what is found.
 */
using System.ComponentModel.DataAnnotations;

namespace OskelShared.Package.Utils;

/// <summary>The value is the id of loaded content of a kind.</summary>
public class GameDataExistsAttribute : ValidationWithErrorCodeAttribute
{
    public GameDataExistsAttribute(Type? gameDataType = null)
    {
        // An unsuitable type throws when the attribute is created, which is when the rules are
        // read, and not as a validation failure.
        GameDataType = gameDataType ?? typeof(GameData);
        if (!GameDataType.IsAssignableTo(typeof(GameData)))
            throw new ArgumentException($"Game data type must inherit from {typeof(GameData).FullName}", nameof(gameDataType));
    }

    public Type GameDataType { get; }

    public bool AllowNull { get; set; } = true;

    protected override ValidationResult? IsSingleValueValid(object? value, ValidationContext context)
    {
        // The lookup asks for any GameData and the type is tested afterwards, so an unknown id and
        // an id of another kind of content fail alike.
        var exists = value?.ToString() is { } id
            ? GameDataType.IsInstanceOfType(SharedGameDataControllerProvider.Instance.Get<GameData>(id))
            : AllowNull;
        return exists ? null : CreateValidationResult(context);
    }
}
