#pragma once

namespace Features::MagicNumber {

// The running Magic Number event, to those who play with its number.
class IMagicNumberGameContentEntity {
public:
    virtual ~IMagicNumberGameContentEntity() = default;
    virtual int MagicNumber() const = 0;
};

}
