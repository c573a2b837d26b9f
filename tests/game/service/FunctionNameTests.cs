/*
 * Checks that the service knows each function name found before a CallFunction call, by reading
 * the client's compiled assembly. FindCalledFunctions goes through the IL of the method bodies,
 * remembers the last string literal made of letters and records it when such a call follows. It
 * looks at every byte offset instead of decoding instructions, so NameOf must cope with numbers
 * that are no tokens at all.
 */
using System.Buffers.Binary;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using Trailvex.Client;
using Trailvex.Server;

namespace Trailvex.Game.Tests;

public sealed class FunctionNameTests
{
    /// <summary>
    /// The IL opcodes ldstr and call. Each is followed by a token of four bytes.
    /// </summary>
    private const byte LoadText = 0x72;
    private const byte CallMethod = 0x28;
    private const string Caller = "CallFunction";

    /// <summary>A misspelt function would be found by a player.</summary>
    [Fact]
    public void The_service_serves_every_function_that_the_client_calls()
    {
        var called = FindCalledFunctions(typeof(QuestService).Assembly.Location);

        // Without this, a scan that finds nothing would pass the next check.
        Assert.Contains("GetQuestLines", called);
        Assert.Empty(called.Except(ApiHandler.FunctionNames));
    }

    /// <summary>The name that stands before each call of the client's one way to the cloud functions.</summary>
    private static HashSet<string> FindCalledFunctions(string assembly)
    {
        using var file = new PEReader(File.OpenRead(assembly));
        var metadata = file.GetMetadataReader();
        var names = new HashSet<string>();
        // A method without an address has no body to read, as with abstract ones.
        foreach (var method in metadata.MethodDefinitions.Select(metadata.GetMethodDefinition).Where(method => method.RelativeVirtualAddress != 0))
        {
            var code = file.GetMethodBody(method.RelativeVirtualAddress).GetILBytes()!;
            var text = "";
            // Stopping five bytes before the end keeps the token read inside the array.
            for (var i = 0; i + 5 <= code.Length; i++)
            {
                var token = BinaryPrimitives.ReadInt32LittleEndian(code.AsSpan(i + 1));
                if (code[i] == LoadText && token >> 24 == 0x70)
                    text = metadata.GetUserString((UserStringHandle)MetadataTokens.Handle(token)) is var loaded && loaded.All(char.IsAsciiLetter) ? loaded : text;
                else if (code[i] == CallMethod && NameOf(metadata, token) == Caller)
                    names.Add(text);
            }
        }
        return names;
    }

    private static string? NameOf(MetadataReader metadata, int token)
    {
        // The top byte of a token names the table, the rest the row, counted from 1: 0x0A000005 is
        // row 5 of MemberRef. A generic call is a MethodSpec, which leads to the method it
        // instantiates, hence the recursion.
        var row = token & 0xFFFFFF;
        return (TableIndex)(token >> 24) switch
        {
            TableIndex.MethodSpec when row > 0 && row <= metadata.GetTableRowCount(TableIndex.MethodSpec) =>
                NameOf(metadata, MetadataTokens.GetToken(metadata.GetMethodSpecification(MetadataTokens.MethodSpecificationHandle(row)).Method)),
            TableIndex.MemberRef when row > 0 && row <= metadata.GetTableRowCount(TableIndex.MemberRef) =>
                metadata.GetString(metadata.GetMemberReference(MetadataTokens.MemberReferenceHandle(row)).Name),
            TableIndex.MethodDef when row > 0 && row <= metadata.GetTableRowCount(TableIndex.MethodDef) =>
                metadata.GetString(metadata.GetMethodDefinition(MetadataTokens.MethodDefinitionHandle(row)).Name),
            _ => null,
        };
    }
}
