#pragma once

#include "engine/reflection/Reflection.hpp"
#include "engine/scene/Component.hpp"

namespace Features::AutoBattle {

// The stroke of the swords, from either side; never from the same one more than twice in a row.
class AutoBattlerStandardSlashParticle final : public engine::Component {
public:
    void RandomRotateSlashParticle();

private:
    bool _wasRotated = false;
    int _repeatsCount = 1;
    BOOST_DESCRIBE_CLASS(AutoBattlerStandardSlashParticle, (), (), (), ())
};

}
