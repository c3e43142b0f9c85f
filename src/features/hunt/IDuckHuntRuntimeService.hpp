#pragma once

namespace Features::Hunt {

// How the current hunt goes, for the competitions that count it.
class IDuckHuntRuntimeService {
public:
    virtual ~IDuckHuntRuntimeService() = default;
    virtual int MaxAttempts() const = 0;
    // Shots that paid.
    virtual int HitsCount() const = 0;
    virtual bool HasMiss() const = 0;
};

}
