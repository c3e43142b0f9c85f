#pragma once

namespace Features::Collections {

// A component of an album card that can turn over.
class ICardTurnAnimation {
public:
    virtual ~ICardTurnAnimation() = default;
    // Begins with its back.
    virtual void SetTurnView() = 0;
};

}
