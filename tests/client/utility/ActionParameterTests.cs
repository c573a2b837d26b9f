/*
 * Tests how values typed into a configuration are stored, read back and checked. The first test
 * reads stored values, good and bad, through GetParameterAsync. The others cover the form chosen
 * for a parameter's type, the fallback for an unknown object type, and the messages of the content
 * check. Reading and checking differ on purpose: an unreadable number reads as zero without an
 * exception, while Check reports it.
 */
using System.Text;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

public class ActionParameterTests
{
    /// <summary>
    /// Spaces around a number and commas between thousands are accepted. 256 does not fit into a
    /// byte and gives 0. Names joined by a comma combine into flags. An enum name that is not found
    /// gives the member with value zero, but an enum type that cannot be found gives null.
    /// </summary>
    public static TheoryData<BaseConfiguredAnyActionParam, object?> Values => new()
    {
        { new ConfiguredAnyActionParam_Byte { Value = " 255 " }, (byte)255 },
        { new ConfiguredAnyActionParam_Byte { Value = "256" }, (byte)0 },
        { new ConfiguredAnyActionParam_Long { Value = "-9000000000" }, -9000000000 },
        { new ConfiguredAnyActionParam_ULong { Value = null }, 0ul },
        { new ConfiguredAnyActionParam_Decimal { Value = "1,234.5" }, 1234.5m },
        { new ConfiguredAnyActionParam_Float { Value = 1.5f }, 1.5f },
        { new ConfiguredAnyActionParam_CharArray { Value = "ab" }, new[] { 'a', 'b' } },
        { new ConfiguredAnyActionParam_CharArray(), null },
        {
            new ConfiguredAnyActionParam_Enum { EnumType = typeof(AttributeTargets), Value = "Class, Method" },
            AttributeTargets.Class | AttributeTargets.Method
        },
        { new ConfiguredAnyActionParam_Enum { EnumType = typeof(Signed), Value = "class" }, Signed.Zero },
        { new ConfiguredAnyActionParam_Enum { nameOfEnumType = "Nowhere.Nothing, Nowhere", Value = "Class" }, null },
    };

    /// <summary>
    /// The argument "provided" must not show up in any result: a configured value takes precedence
    /// over it.
    /// </summary>
    [Theory, MemberData(nameof(Values))]
    public async Task A_stored_value_is_read_and_an_unreadable_one_is_zero(BaseConfiguredAnyActionParam parameter, object? value) =>
        Assert.Equal(value, await parameter.GetParameterAsync("provided"));

    /// <summary>
    /// Enums share one form and engine objects another. Types without a form, among them an enum
    /// with no members, leave configuredParam null.
    /// </summary>
    [Theory]
    [InlineData(typeof(bool), typeof(ConfiguredAnyActionParam_Bool))]
    [InlineData(typeof(Color), typeof(ConfiguredAnyActionParam_Color))]
    [InlineData(typeof(LogKind), typeof(ConfiguredAnyActionParam_Enum))]
    [InlineData(typeof(Label), typeof(ConfiguredAnyActionEngineObjectParam))]
    [InlineData(typeof(StringBuilder), null)]
    [InlineData(typeof(object), null)]
    [InlineData(typeof(Empty), null)]
    public void A_parameter_s_type_decides_how_its_value_is_written_down(Type type, Type? form)
    {
        var entry = AnyActionParamEntry.CreateDefault(type);

        Assert.Equal(form, entry.configuredParam?.GetType());
        // Without a form the entry reports object as its type. It therefore still matches a
        // parameter declared as object, but not one declared as StringBuilder.
        Assert.Equal(form == null ? typeof(object) : type, entry.GetParameterType(null));
        Assert.Equal(form != null || type == typeof(object), entry.IsThisParameterEntryValid(type, null) && entry.GetParameterType(null) == type);
    }

    [Fact]
    public void An_unknown_object_type_counts_as_any_object()
    {
        var parameter = new ConfiguredAnyActionEngineObjectParam { nameOfObjectType = "Gone.Panel, Gone" };

        Assert.Equal(typeof(EngineObject), parameter.ParameterType);
        // The unknown name does not survive: the stored name now says EngineObject as well.
        Assert.Equal(typeof(EngineObject).AssemblyQualifiedName, parameter.nameOfObjectType);
    }

    [Fact]
    public void The_content_check_names_a_value_that_can_t_be_read()
    {
        Assert.Equal(["Invalid value. Value must be a valid Int16."], new ConfiguredAnyActionParam_Short { Value = "many" }.Check());
        // A value that was never filled in is no error; only text that cannot be read is.
        Assert.Empty(new ConfiguredAnyActionParam_Short().Check());
        Assert.Equal(
            ["Entry type cannot be Configured when parameter value cannot be directly specified in the inspector."],
            new AnyActionParamEntry().Check());
    }

    /// <summary>
    /// Below is both the first and the smallest member, so a fallback that picked either of those
    /// instead of zero would be noticed.
    /// </summary>
    private enum Signed
    {
        Below = -1,
        Zero = 0,
    }

    private enum Empty;
}
