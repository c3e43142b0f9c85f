#include "engine/scopes/Scope.hpp"

#include "engine/base/DebugLog.hpp"

#include <algorithm>

namespace engine {

Scope::Scope(std::string name, Scope* parent)
    : _name(std::move(name)),
      _parent(parent),
      _parentMemory(parent ? parent->OwnLifetime() : nullptr),
      _lifetime(parent ? CancellationSource::Linked({parent->Token()}) : CancellationSource()) {
    if (_parent)
        _parent->_openChildren.push_back(this);
}

Scope::~Scope() {
    while (!_services.empty())
        _services.pop_back();
}

OpenScope Scope::OpenRoot(std::string name) {
    return OpenScope(engine::Make<Scope>(std::move(name), nullptr));
}

OpenScope Scope::OpenChild(std::string name) { return OpenScope(engine::Make<Scope>(std::move(name), this)); }

Scope::Binding& Scope::AddBinding(std::string_view serviceName, std::string_view id) {
    auto& binding = _bindings.emplace_back(std::make_unique<Binding>());
    binding->ServiceName = serviceName;
    binding->Id = id;
    return *binding;
}

void Scope::RemoveContract(TypeKey contract, std::string_view id) {
    for (const auto& binding : _bindings)
        if (binding->Id == id)
            std::erase_if(binding->Contracts,
                          [&](const BoundContract& each) { return each.Key == contract; });
}

void Scope::Keep(std::unique_ptr<IServicePlace> place) { _services.push_back(std::move(place)); }

void* Scope::InstanceOf(Binding& binding) {
    if (binding.Instance)
        return binding.Instance;
    if (binding.IsBeingMade)
        throw std::logic_error(std::string(binding.ServiceName) +
                               " needs itself while it is being made: use the service after the constructor");
    binding.IsBeingMade = true;
    struct Done {
        bool& Flag;
        ~Done() { Flag = false; }
    } done{binding.IsBeingMade};
    return binding.Instance = binding.Make(*this);
}

void* Scope::FindHere(const Request& request) {
    if (request.Contract == KeyOf<Scope>() && request.Id.empty())
        return this;
    for (auto place = _bindings.rbegin(); place != _bindings.rend(); ++place) {
        Binding& binding = **place;
        if (binding.Id != request.Id)
            continue;
        const auto contract = std::ranges::find(binding.Contracts, request.Contract, &BoundContract::Key);
        if (contract != binding.Contracts.end()) {
            const auto cast = contract->Cast;
            return cast(InstanceOf(binding));
        }
    }
    return nullptr;
}

void* Scope::FindService(const Request& request) {
    for (Scope* scope = this; scope; scope = scope->_parent)
        if (void* service = scope->FindHere(request))
            return service;
    return nullptr;
}

void* Scope::GetService(const Request& request, std::string_view name, std::string_view requester) {
    if (void* service = FindService(request))
        return service;
    std::string text = std::string(name) + " is not bound in the scope " + _name;
    if (!request.Id.empty())
        text += " under the id " + std::string(request.Id);
    if (!requester.empty())
        text += ", and " + std::string(requester) + " needs it";
    throw NotBoundError(text);
}

std::vector<void*> Scope::FindAll(TypeKey key) {
    std::vector<void*> all = _parent ? _parent->FindAll(key) : std::vector<void*>();
    for (std::size_t index = 0; index < _bindings.size(); ++index) // making one may bind another
        for (const BoundContract& contract : std::vector(_bindings[index]->Contracts))
            if (contract.Key == key)
                all.push_back(contract.Cast(InstanceOf(*_bindings[index])));
    return all;
}

void Scope::Close() {
    if (std::exchange(_isClosed, true))
        return;
    while (!_openChildren.empty()) {
        const Share<Scope> child(_openChildren.back());
        child->Close();
    }
    _lifetime.Cancel();
    _closing.Raise();
    for (std::size_t left = _services.size(); left > 0; --left) {
        try {
            _services[left - 1]->Dispose();
        } catch (...) {
            DebugLog::Error("A service of " + _name +
                            " could not be disposed: " + ErrorText(std::current_exception()));
        }
    }
    if (_parent)
        std::erase(_parent->_openChildren, this);
    OwnLifetime()->MarkGone(); // from now on events don't reach its services any more
}

OpenScope& OpenScope::operator=(OpenScope&& other) noexcept {
    if (this != &other) {
        Close();
        _scope = std::exchange(other._scope, nullptr);
    }
    return *this;
}

void OpenScope::Close() {
    if (const auto scope = std::exchange(_scope, nullptr))
        scope->Close();
}

}
