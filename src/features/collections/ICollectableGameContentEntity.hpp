#pragma once

namespace engine {
class Scope;
}

namespace Features::Collections {

// The running collection.
class ICollectableGameContentEntity {
public:
    virtual ~ICollectableGameContentEntity() = default;
    virtual engine::Scope& Container() = 0;
    // Whether the player has come far enough.
    virtual bool CanOpenCollectable() const = 0;
};

}
