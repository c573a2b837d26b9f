/*
 * Builds the JSON contracts behind BaseJsonObject.ToString. Each marked member has its value
 * provider wrapped in a Blank, which the serializer then asks for the value.
 */
using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace OskelShared.Package.Utils;

/// <summary>Writes members marked <see cref="SecretAttribute"/> as asterisks.</summary>
internal sealed class SecretHidingContractResolver : DefaultContractResolver
{
    protected override JsonProperty CreateProperty(MemberInfo member, MemberSerialization memberSerialization)
    {
        var property = base.CreateProperty(member, memberSerialization);
        if (member.IsDefined(typeof(SecretAttribute), true) && property.ValueProvider is { } provider)
            property.ValueProvider = new Blank(provider);
        return property;
    }

    private sealed class Blank(IValueProvider hidden) : IValueProvider
    {
        /// <summary>
        /// Null stays null, so a log still shows whether the secret was set.
        /// </summary>
        public object? GetValue(object target) => hidden.GetValue(target) is null ? null : "***";

        /// <summary>
        /// These contracts serve only for writing, so an attempt to read through them fails at
        /// once.
        /// </summary>
        public void SetValue(object target, object? value) => throw new NotSupportedException("Records are not read from their log text.");
    }
}
