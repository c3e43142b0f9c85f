#pragma once

#include <cstddef>
#include <string_view>

namespace engine {

class Lifetime;
class Scope;

// Tells the members of an object that is being built whose memory they are part of and from which scope their
// services come. So a constructor can already start tasks, and classes need no constructor only to pass a
// scope on.
class Creation {
public:
    Creation(Lifetime* lifetime, const void* memory, std::size_t size, Scope* scope,
             std::string_view typeName);
    Creation(const Creation&) = delete;
    Creation& operator=(const Creation&) = delete;
    ~Creation();

    // The creation whose memory the address lies in; none for an object on the stack or made with a plain
    // new.
    static const Creation* Around(const void* address);

    Lifetime* const OfLifetime;
    Scope* const InScope;
    const std::string_view TypeName;

private:
    const std::byte* const _begin;
    const std::byte* const _end;
    Creation* const _outer;
};

}
