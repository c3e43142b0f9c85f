#pragma once

#include <climits>
#include <utility>

namespace engine {

// Counts who still needs a piece of memory. The game's objects live on one thread, so the counts are plain
// integers. Shares keep the content; watches keep only this block, so that a Ref can ask whether its object
// still exists.
class Lifetime {
public:
    void AddShare() { ++_shares; }
    void DropShare() {
        if (--_shares == 0)
            End();
    }
    void AddWatch() { ++_watches; }
    void DropWatch() {
        if (--_watches == 0)
            delete this;
    }

    // A destroyed scene object or a closed scope, with all that it made: its memory may stay for running
    // tasks, but to everybody else it is no longer there.
    bool IsGone() const { return _isGone || (_base && !_outlivesBase && _base->IsGone()); }
    void MarkGone() { _isGone = true; }

    // The scope that the object's services come from. The object doesn't keep it, or a scope would keep
    // itself through the objects that its services hold; only running tasks do.
    Lifetime* Base() const { return _base; }
    // From now on the object stays when that scope closes, and keeps the memory of what it got from there.
    void OutliveBase() {
        if (_base && !std::exchange(_outlivesBase, true))
            _base->AddShare();
    }

protected:
    explicit Lifetime(Lifetime* base = nullptr) : _base(base) {
        if (_base)
            _base->AddWatch();
    }
    virtual ~Lifetime() {
        if (_base)
            _base->DropWatch();
    }
    virtual void DestroyContent() = 0;

private:
    void End() {
        // Destructors may take shares of the dying object; far below zero they can't end it a second time.
        _shares = INT_MIN / 2;
        _isGone = true;
        DestroyContent();
        if (_outlivesBase)
            _base->DropShare();
        DropWatch();
    }

    Lifetime* const _base;
    int _shares = 0;
    int _watches = 1;
    bool _isGone = false;
    bool _outlivesBase = false;
};

// Holds a share of a lifetime, or of none.
class LifetimeShare {
public:
    LifetimeShare() = default;
    explicit LifetimeShare(Lifetime* lifetime) : _lifetime(lifetime) {
        if (_lifetime)
            _lifetime->AddShare();
    }
    LifetimeShare(const LifetimeShare& other) : LifetimeShare(other._lifetime) {}
    LifetimeShare(LifetimeShare&& other) noexcept : _lifetime(std::exchange(other._lifetime, nullptr)) {}
    LifetimeShare& operator=(LifetimeShare other) noexcept {
        std::swap(_lifetime, other._lifetime);
        return *this;
    }
    ~LifetimeShare() {
        if (_lifetime)
            _lifetime->DropShare();
    }

    Lifetime* Get() const { return _lifetime; }

private:
    Lifetime* _lifetime = nullptr;
};

// What running code needs of an object: its memory and that of the services behind it.
class LifetimeUse {
public:
    LifetimeUse() = default;
    explicit LifetimeUse(Lifetime* lifetime)
        : _base(lifetime ? lifetime->Base() : nullptr),
          _lifetime(lifetime) {}

private:
    LifetimeShare _base; // goes last
    LifetimeShare _lifetime;
};

}
