/*
 * Fills a number field with its label, step buttons and proposals, and reads the number back. The
 * text in the field is the only place where the value is kept, so a step parses it, adds or
 * subtracts, and writes it again.
 */
#include "tools/debug/DebugInputView.hpp"

#include <charconv>

namespace Tools {

using namespace engine;

void DebugInputView::Show(const DebugInput& input) {
    Holder().SetName(NameFrom(input.Label));
    _label->SetText(input.Label);
    SetValue(input.Value);
    // The step is copied, as the handler may run after input is gone.
    _subscriptions += _minus->Clicked.Subscribe([this, step = input.Step] { SetValue(Value() - step); });
    _subscriptions += _plus->Clicked.Subscribe([this, step = input.Step] { SetValue(Value() + step); });
    for (const DebugInput::Proposal& proposal : input.Proposals)
        _proposal.Instantiate<DebugButton>(*_proposals).Show(proposal.Label, [this, value = proposal.Value] {
            // The proposal is worked out at the tap, not when the button is made.
            SetValue(value());
        });
}

std::int64_t DebugInputView::Value() const {
    const std::string& text = _field->GetText();
    if (text.empty())
        return 0;
    std::int64_t value = 0;
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
    // Parsing stops at the first character that doesn't fit: "12a" gives 12 but ends before the
    // "a", and is refused. A number too big for 64 bits is refused through the error.
    if (error != std::errc() || end != text.data() + text.size())
        throw std::invalid_argument(Label() + " takes a whole number, not \"" + text + "\"");
    return value;
}

}
