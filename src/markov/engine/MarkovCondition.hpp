#pragma once

#include "engine/base/Object.hpp"

namespace Markov {

// Tests one fact of the game whenever a run comes to its transition.
class MarkovCondition : public engine::Object {
public:
    virtual bool Condition() const { return IsTrue() == IsPositiveCondition; }

    // False asks for the fact's opposite.
    bool IsPositiveCondition = true;

protected:
    virtual bool IsTrue() const = 0;
};

}
