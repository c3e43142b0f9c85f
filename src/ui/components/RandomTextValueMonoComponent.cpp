#include "ui/components/RandomTextValueMonoComponent.hpp"

#include "engine/random/Random.hpp"

namespace Ui {

void RandomTextValueMonoComponent::OnStarted() {
    _text->SetText(std::to_string(engine::Random::Shared().Integer(5, 100)));
}

}
